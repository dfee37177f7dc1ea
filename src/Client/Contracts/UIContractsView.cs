using Engine.Scenes;

namespace Client.Contracts;

/// <summary>Shell: the cards of the contracts.</summary>
public sealed partial class UIContractsView : Component
{
    public void Check() { }
}
