/*
 * Reveals a received purchase in the dialog for received items, or gives its rewards straight to
 * the client's sandbox when there is no such dialog. A bonus can come along with its product or
 * later by itself through BonusReceived.
 */
using Client.Rewards;
using Client.Sequences.Levels;
using Simulation.Model;
using Simulation.Rewards;
using Simulation.Shopping;

namespace Client.Shopping;

// Reveals purchases piece by piece.
internal sealed partial class ShopPresenter
{
    public void ProductReceived(StorePurchase purchase, RewardParameters.RewardContainer? bonus)
    {
        if (UIReceivedItemsDialog.Current is not { } dialog)
        {
            // BonusReceived will find no dialog either, so the bonus is given directly as well.
            purchase.GiveOtherRewards(SandboxData.Client!);
            if (bonus is not null) BonusReceived(bonus);
            return;
        }

        dialog.SetData(purchase.Product, null, purchase.IsDoubled, purchase.Bundle, bonus);
        dialog.Show();
    }

    public void BonusReceived(RewardParameters.RewardContainer bonus)
    {
        if (UIReceivedItemsDialog.Current is { } dialog) dialog.SetBonusData(bonus);
        else StorePurchase.GiveBonus(SandboxData.Client!, bonus);
    }

    public void BundleOfferReceived() => PlayerLevelUpSequence.OffersReceived++;
}
