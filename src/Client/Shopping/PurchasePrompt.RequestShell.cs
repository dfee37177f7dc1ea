namespace Client.Shopping;

// Shell: new orders for the empty slots of a town.
public sealed partial class PurchasePrompt
{
    public void SetRequests(int cityId, string title, bool debugSkip) { }
}
