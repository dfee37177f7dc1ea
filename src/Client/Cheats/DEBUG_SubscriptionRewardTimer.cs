/*
 * Shows a text that counts down and is written again at each frame. Setup chooses what to follow
 * by storing a function in _textFunc, and OnFrame calls it and puts the result in the label. Setup
 * without an argument, or with null, drops the function and hides the object, which is also how
 * Create leaves it.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Boosters;
using Simulation.Model;
using Simulation.Shopping;

namespace Client.Cheats;

/// <summary>Counts down a subscription, or a booster that brings notes bit by bit.</summary>
public sealed class DEBUG_SubscriptionRewardTimer : Component
{
    /// <summary>
    /// In the reward text, slot 0 takes the time left until the next reward and slot 1 its amount.
    /// </summary>
    public const string HeaderTextFormat = "<b>Remaining:</b>\n{0}\n", RewardTextFormat = "<b>Next Reward({0}):</b>\n{1}\n";

    public Label TimerText = null!;

    private Func<string>? _textFunc;

    public static DEBUG_SubscriptionRewardTimer Create(Spot parent)
    {
        var text = TextStyle.Body.WriteLines(parent).Hidden();
        // The component sits on the label's own object, so when Follow switches that object, the
        // text appears or goes with it.
        return text.Object.Add(new DEBUG_SubscriptionRewardTimer { TimerText = text });
    }

    public static string GetSubscriptionTexts(IAPSubscriptionData subscription) =>
        string.Format(HeaderTextFormat, (subscription.ValidUntil - Timekeeper.CurrentPhysicsStamp).ToStringTwoComponentShort()) + "\n";

    /// <summary>
    /// Only a Booster.Notes has a trickle to report; any other booster gives an empty text.
    /// </summary>
    public static string GetOvertimeProductTexts(Booster booster) => booster is Booster.Notes notes
        ? string.Format(HeaderTextFormat, GetOvertimeProductTime(notes)) + string.Format(RewardTextFormat, GetRewardTime(notes), notes.TrickleAmount)
        : "";

    public static string GetOvertimeProductTime(Booster booster) => booster.GetRemaining().ToStringTwoComponentShort();
    public static string GetRewardTime(Booster.Notes booster) => booster.GetRemainingToTrickle().ToStringTwoComponentShort();

    /// <summary>
    /// The function keeps the subscription and not a finished text, so the time left is worked out
    /// anew whenever OnFrame calls it.
    /// </summary>
    public void Setup(IAPSubscriptionData? subscription) => Follow(subscription is null ? null : () => GetSubscriptionTexts(subscription));
    public void Setup(Booster? booster) => Follow(booster is null ? null : () => GetOvertimeProductTexts(booster));
    public void Setup() => Follow(null);

    protected override void OnFrame()
    {
        if (_textFunc is not null) TimerText.Text = _textFunc();
    }

    private void Follow(Func<string>? text)
    {
        _textFunc = text;
        Object.SetActive(text is not null);
    }
}
