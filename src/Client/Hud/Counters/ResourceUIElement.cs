/*
 * Builds a resource counter on top of a general Counter and loads its art over several frames.
 * Create wires up the parts at alpha 0, adds a bar and a plus where they apply, and attaches the
 * element with its tooltip. OnStart then runs LoadArt, which raises the alpha to 1 as its last
 * step. The element, the plus and the tooltip share one ResourceTypeHolder, so they go by the same
 * type.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Localization;

namespace Client.Hud.Counters;

/// <summary>The look of one counter. It takes its pictures from the catalog, one a frame, and appears when it has them all.</summary>
public sealed class ResourceUIElement : Component
{
    public ResourceTypeHolder resourceTypeHolder = null!;
    public UiGroup canvasGroup = null!;
    public Image background = null!, icon = null!;
    public Label resourceText = null!;
    public UIResourceLimitWarning Warning = null!;
    [Optional] public Slider? slider;
    [Optional] public Image? foreground;
    [Optional] public Label? infinityText;
    [Optional] public ResourcePlusButton? plusButton;

    /// <summary>Without a way to get more, it has no plus.</summary>
    public static ResourceUIElement Create(Spot parent, ResourceTypes type, Action? getMore)
    {
        var look = Counter.Create(parent, "thing/coin", withMore: getMore is not null).Sized(196, 44);
        var holder = look.Object.Add(new ResourceTypeHolder { resourceType = type });
        var flash = Part.Panel(look, "bar/red").Filling().Hidden();
        flash.Object.SiblingIndex = 0;
        var element = new ResourceUIElement
        {
            resourceTypeHolder = holder,
            canvasGroup = look.Object.Add(new UiGroup { Alpha = 0 }),
            background = look.Get<Image>()!,
            icon = look.Picture,
            resourceText = look.Value,
            Warning = look.Object.Add(new UIResourceLimitWarning { WarningBackground = flash }),
        };
        // Has to follow the initializer above, because AddBar changes resourceText.
        if (type is ResourceTypes.Fuel or ResourceTypes.Driver or ResourceTypes.Tokens) element.AddBar(look, type);
        // Tests the same condition as withMore above. More is taken as present here, so the two
        // must stay in step.
        if (getMore is not null) (element.plusButton = ResourcePlusButton.Create(look.More!, holder)).OnClick.Bind(getMore);
        return look.Object.Add(element).WithTooltip(new ResourceTextProvider { resourceTypeHolder = holder }, UIPivot.Bottom);
    }

    protected override void OnStart() => StartRoutine(LoadArt());

    /// <summary>
    /// Driver gets a blue bar, Fuel and Tokens a teal one. Only Fuel goes on past the return, so
    /// infinityText stays null for the others.
    /// </summary>
    private void AddBar(Counter look, ResourceTypes type)
    {
        resourceText.FontSize = 21;
        resourceText.Get<UiRect>()!.Parent!.Filling(44, 43, 0, 10);
        slider = Bar.Create(look, type == ResourceTypes.Driver ? Tone.Blue : Tone.Teal).Across(Edge.Bottom, 5, 7, 52, 51);
        foreground = slider.Fill!.Get<Image>();
        if (type != ResourceTypes.Fuel) return;

        infinityText = TextStyle.Counter.Write(look, LocalizationHelper.Infinite, Alignment.MiddleCenter).Filling(44, 43, -6, 6).Hidden();
        infinityText.FontSize = 30;
    }

    private IEnumerator<Wait?> LoadArt()
    {
        var (type, assets) = (resourceTypeHolder.ResourceType, AssetManager.Instance.Graphic.ResourceUIAssets);
        (background.Sprite, background.Color) = assets.GetResourceBackground(type);
        yield return null;

        // A counter without a bar, or a type without a filler, skips the yield too and so appears
        // a frame earlier.
        if (foreground is not null && assets.HasFiller(type))
        {
            (foreground.Sprite, foreground.Color) = assets.GetResourceFiller(type);
            yield return null;
        }

        icon.Sprite = assets.GetResourceIcon(type);
        yield return null;

        // Waits for the plus to finish its own routine, so that the counter doesn't appear before
        // its plus is dressed.
        if (plusButton is not null) yield return StartRoutine(plusButton.InitializeVisuals());
        canvasGroup.Alpha = 1;
    }
}
