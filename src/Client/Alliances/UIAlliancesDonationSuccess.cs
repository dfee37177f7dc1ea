/*
 * Builds a sheet once in Create and fills it for each donation in SetData, which needs the
 * Supplies widget that Create assigns.
 */
using Client.Widgets;

namespace Client.Alliances;

/// <summary>The supplies that the player has just given to the alliance.</summary>
public sealed class UIAlliancesDonationSuccess : AllianceSheet
{
    public SupplyAmounts Supplies = null!;

    public UIAlliancesDonationSuccess SetData(int notebookAmount, int phoneAmount, int laptopAmount)
    {
        // Passing hidesZero asks for empty kinds to be left out, so 5, 0 and 2 should list only
        // notebooks and laptops.
        Supplies.Show(new(notebookAmount, phoneAmount, laptopAmount), hidesZero: true);
        return this;
    }

    public static UIAlliancesDonationSuccess Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesDonationSuccess(), "Alliance/DONATION_SUCCEEDED_TEXT", "HandHeart", isQuestion: true);
        sheet.ShowsSupplies = true;
        sheet.Supplies = SupplyAmounts.Create(sheet).High(160);
        sheet.AddMainKey("General/OK_TEXT").Calling(CloseDialog);
        return sheet;
    }
}
