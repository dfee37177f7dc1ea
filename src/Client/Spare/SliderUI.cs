/*
 * Create builds a slider, wraps its three images in handlers and keeps it invisible. OnStart then
 * takes colours, textures and materials from the catalog and loads each part, and the one that
 * finishes last starts the fade-in.
 */
using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;
using Simulation.Catalog;

namespace Client.Spare;

/// <summary>Dresses a slider as the catalog says, and shows it when all its parts are there.</summary>
public sealed class SliderUI : LazyLoadUI
{
    public Slider slider = null!;
    public UISubImageHandler background = null!, fill = null!, handle = null!;

    private bool _backgroundLoaded, _fillLoaded, _handleLoaded;

    public static SliderUI Create(Spot parent)
    {
        var slider = Bar.CreateSlider(parent, Tone.Green).Sized(260, 18);
        // The skin is filled before it is added to the object, so OnStart finds its parts in
        // place. Alpha 0 hides the slider until FadeIn.
        var skin = new SliderUI
        {
            slider = slider,
            canvasGroup = slider.Object.Add(new UiGroup { Alpha = 0 }),
            background = UISubImageHandler.Create(slider.Get<Image>()!),
            fill = UISubImageHandler.Create(slider.Fill!.Get<Image>()!),
            handle = UISubImageHandler.Create(slider.Handle!.Get<Image>()!),
        };
        // Only the handle reacts to being pressed; its pressed colour is set in OnStart.
        slider.HandlePressed.Bind(skin.handle.OnPressed);
        slider.HandleReleased.Bind(skin.handle.OnRelease);
        return slider.Object.Add(skin);
    }

    protected override void OnStart()
    {
        var design = AssetManager.Instance.Graphic.ButtonDesigns.SliderDesign;
        Load(background, design.BackgroundColor, design.BackgroundTexture, design.BackgroundMaterial, () => _backgroundLoaded = true);
        Load(fill, design.FillColor, design.FillTexture, design.FillMaterial, () => _fillLoaded = true);
        handle.SetPressedColor(design.HandleOnPressColor);
        Load(handle, design.HandleBaseColor, design.HandleTexture, design.HandleMaterial, () => _handleLoaded = true);
    }

    /// <summary>
    /// The listener is added before loading starts, so that a part which finishes at once is still
    /// counted. Parts may finish in any order, as each sets its own flag and then checks all three.
    /// </summary>
    private void Load(UISubImageHandler part, Color color, TextureNames texture, MaterialNames material, Action markLoaded)
    {
        part.SetStandardColor(color);
        part.OnAssetLoadFinished.Add(_ =>
        {
            markLoaded();
            if (_backgroundLoaded && _fillLoaded && _handleLoaded) FadeIn();
        });
        part.LoadAsset(texture, material);
    }
}
