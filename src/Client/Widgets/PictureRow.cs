/*
 * Shows sprites by repeating one hidden pattern, whose layout sizes decide how far each picture
 * may shrink.
 */
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Small pictures side by side, which shrink when there are many.</summary>
public sealed class PictureRow : Component
{
    public Image Pattern = null!;

    public void Show(IEnumerable<Sprite?> pictures) => Pattern.ShowEach(pictures, static (image, picture) => image.Sprite = picture);

    public static PictureRow Create(Spot parent, float size, Alignment alignment = Alignment.MiddleCenter)
    {
        var row = Part.Row(parent, "pictures", 3, alignment).Stock();
        var pattern = Part.Slot(row).High(size).Hidden();
        // High has already added this element. The minimum of 0 lets a crowded row squeeze the
        // width while the height stays fixed: five pictures of 40 want 5 * 40 + 4 * 3 = 212, but
        // accept less.
        var element = pattern.Get<LayoutElement>()!;
        (element.MinWidth, element.PreferredWidth) = (0, size);
        return row.Object.Add(new PictureRow { Pattern = pattern });
    }
}
