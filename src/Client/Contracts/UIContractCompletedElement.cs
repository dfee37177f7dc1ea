using Engine.Scenes;
using Engine.Tweening;

namespace Client.Contracts;

/// <summary>Shell: the large row of a finished contract.</summary>
public sealed partial class UIContractCompletedElement : Component
{
    public void SetProgressAnimated(float duration, Ease ease) { }
}
