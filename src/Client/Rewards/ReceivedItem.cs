using Engine.Pictures;
using Simulation.Sounds;

namespace Client.Rewards;

/// <summary>One reward as the dialog of received things shows it.</summary>
public sealed record ReceivedItem(Sprite? Illustration, string Text, UIAudioTypes Clip)
{
    /// <summary>Beside the text.</summary>
    public Sprite? Icon { get; init; }

    /// <summary>A number or a level on the picture.</summary>
    public string? Badge { get; init; }

    /// <summary>Runs when it is revealed.</summary>
    public Action? Receive { get; init; }

    /// <summary>Says what flies from its element to the HUD; none for what flies by other means.</summary>
    public Action<UIReceivedItemElement>? SetupFlight { get; init; }
}
