using Client.Widgets;
using Engine.Pictures;
using Simulation.Localization;

namespace Client.Rewards;

/// <summary>The face of a card.</summary>
/// <param name="Title">On the stage.</param>
/// <param name="Description">Below it.</param>
/// <param name="Picture">On the stage.</param>
/// <param name="Tone">Teal for what gets better, purple for what is new, gold for amounts, green for land.</param>
public sealed record RewardCard(string Title, string Description, Sprite? Picture, Tone Tone = Tone.Gold)
{
    public PlayerLevelUnlockItem.CardType Type { get; init; }
    public int Level { get; init; }
    public int Cargo { get; init; }
    public int Speed { get; init; }

    /// <summary>The giver.</summary>
    public string? Source { get; init; }

    /// <summary>Runs when its face comes into view.</summary>
    public Action? OnTurned { get; init; }

    /// <summary>So much more of something.</summary>
    public static RewardCard ForAmount(string title, long amount, Sprite? picture) =>
        new(title, string.Format(LocalizedTerms.Utility.PLUS_VALUE_PARAMS_0, LocalizationHelper.FormatLong(amount)), picture);
}
