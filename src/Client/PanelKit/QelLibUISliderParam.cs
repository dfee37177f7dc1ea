using Client.Widgets;
using Engine.Pictures;

namespace Client.PanelKit;

public sealed class QelLibUISliderParam
{
    public Term? HeaderKey;
    public Sprite? Icon;

    // Where in the window the panel stands.
    public Vector2 PanelAnchorMax = new(0.5f, 0.5f);
    public Vector2 PanelAnchorMin = new(0.5f, 0.5f);

    public QelLibUISimpleButtonParam? SimpleButtonLeft;
    public QelLibUISimpleButtonParam? SimpleButtonMiddle;
    public QelLibUISimpleButtonParam? SimpleButtonRight;
    public int SliderDefValue = 1;

    /// <summary>The slider counts whole numbers; the player reads them divided by this.</summary>
    public int SliderDisplayDivision = 1;
    public int SliderMax;
    public int SliderMin;
    public Sprite? SliderPaddleIcon;
    public string SliderValueFormat = "";
    public Term? SubHeaderKey;
    public Term? TitleKey;
}
