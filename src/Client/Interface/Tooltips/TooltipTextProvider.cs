using Engine.Scenes;

namespace Client.Interface.Tooltips;

/// <summary>Makes the text for the tooltip of the target beside it. An empty one opens none.</summary>
public abstract partial class TooltipTextProvider : Component
{
    /// <summary>The text is asked for in every frame while it is shown.</summary>
    public virtual bool UpdateText => false;

    public abstract string ProvideText();
}
