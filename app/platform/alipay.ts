/** Pays an order text of the server. status "9000": paid, "8000": still processing, "6001": cancelled, others failed. */
export declare const AlipayModule: { pay(orderText: string): Promise<{ status: string }> };
