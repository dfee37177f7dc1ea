using Client.Widgets;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;

namespace Client.PanelKit;

public sealed class QelLibUIInfoParam
{
    public Sprite? BackgroundSprite = ObjectParams.Current.PanelBackgroundBlue;
    public List<QelLibUIParamBase> Buttons = [];
    public Term? Content1;
    public Term? Content2;
    public Sprite? Icon;

    /// <summary>The red key is there, and a click beside the panel closes it.</summary>
    public bool IsHideCloseButtonActive;

    /// <summary>Runs when the embedded object is in its place.</summary>
    public Action<SceneObject>? OnEmbeddedObjectActions;
    public int PanelWidth = (int)QelLibUIWidthPanelType.Small;

    /// <summary>Shown over the text. From then on it is the panel's, which destroys it when it closes.</summary>
    public SceneObject? EmbeddedObject;
    public Term? Title;
}
