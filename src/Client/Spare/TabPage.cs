/*
 * Ties a tab's design to the content that belongs to it, with the tab itself optional.
 */
using Client.Interface.Controls;
using Engine.Scenes;
using Simulation.Catalog.Designs;

namespace Client.Spare;

[Authored]
public sealed class TabPage
{
    public TabDesignTypes DesignType;

    /// <summary>Without one, the tab system makes it.</summary>
    [Optional] public UITab? Tab;

    public SceneObject Content = null!;

    /// <summary>
    /// Leaves Content null until somebody assigns it.
    /// </summary>
    public TabPage() { }
    public TabPage(TabDesignTypes designType, SceneObject content) => (DesignType, Content) = (designType, content);
}
