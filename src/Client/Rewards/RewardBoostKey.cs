using Client.Services.Ads;
using Client.Widgets;
using Engine.Interface;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;

namespace Client.Rewards;

/// <summary>The key that offers more coins for a film, at the end of a celebration.</summary>
internal static class RewardBoostKey
{
    public const float KeysTop = 928, KeysHeight = 76;

    /// <summary>Both hidden, at the foot of a show. Enter presses the main one.</summary>
    public static (Key Ad, Label Bonus, Key Main) CreateBesideMainKey(Frame frame, Term mainText)
    {
        var keys = Part.Row(frame.Content, "keys", 28, Alignment.MiddleCenter).Across(Edge.Top, KeysTop, KeysHeight);
        var ad = AddLargeKey(keys, Tone.Blue, null, Signs.Extra);
        frame.MainKey = AddLargeKey(keys, Tone.Green, mainText);
        return (ad, Pill.Create(ad).At(Alignment.LowerCenter, 0, -44).Caption, frame.MainKey);
    }

    public static void Show(Key key, Label banner, float share, int bonus)
    {
        key.Text = $"+{LocalizationHelper.FormatPercent(share)}";
        banner.Text = $"+ {LocalizationHelper.FormatBigLong(bonus)} <sprite=1>";
        key.IsPending = !AdManager.IsRewardedAvailable(RewardedPlacement.RewardBoostAd) && !PlayerData.Client!.HasNoAdsSubscription;
    }

    /// <summary>Pays for a watched film. Its answer may come twice, or late; so what follows is told which payment this was.</summary>
    public static Action PayOnce(int bonus, Action<Action> then)
    {
        var (sandbox, isPaid) = (SandboxData.Client!, false);
        return Pay;

        void Pay()
        {
            if (isPaid || SandboxData.Client != sandbox) return;

            isPaid = true;
            new CoinsReward { Value = bonus }.GiveRewardAsItem(sandbox);
            then(Pay);
        }
    }

    private static Key AddLargeKey(Spot row, Tone tone, Term? text, string sign = "")
    {
        var key = Key.Create(row, tone, text, sign).Wide(284).High(KeysHeight).Hidden();
        key.Caption.FontSize = TextStyle.Large.Size;
        return key;
    }
}
