using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>The bricks of all widgets.</summary>
public static class Part
{
    /// <summary>A new object with a rectangle and one component.</summary>
    public static T Add<T>(Spot parent, string name) where T : Component, new()
    {
        var thing = new SceneObject(name, parent.Object);
        var rect = thing.Add<UiRect>();
        return rect as T ?? thing.Add<T>();
    }

    /// <summary>The topmost object of a template. It fills what its copies are put into.</summary>
    public static UiRect Root(string name) => new SceneObject(name).Add<UiRect>().Filling();

    /// <summary>An empty rectangle to put others into.</summary>
    public static UiRect Box(Spot parent, string name) => Add<UiRect>(parent, name);

    /// <summary>Side by side, centred across.</summary>
    public static RowLayout Row(Spot parent, string name, float spacing, Alignment alignment = Alignment.MiddleLeft)
    {
        var row = Add<RowLayout>(parent, name);
        (row.Spacing, row.ChildAlignment) = (spacing, alignment);
        return row;
    }

    public static ColumnLayout Column(Spot parent, string name, float spacing, Alignment alignment = Alignment.UpperLeft)
    {
        var column = Add<ColumnLayout>(parent, name);
        (column.Spacing, column.ChildAlignment) = (spacing, alignment);
        return column;
    }

    /// <summary>A picture that pointers go through.</summary>
    /// <param name="parent">Where it goes.</param>
    /// <param name="sprite">Such as "thing/milk", "solid/Store/gold" or "flag/SE".</param>
    public static Image Picture(Spot parent, string sprite)
    {
        var image = Add<Image>(parent, sprite.Split('/')[0]).Stock();
        (image.Sprite, image.KeepsAspect, image.TakesHits) = (new(sprite), !IsGround(sprite), false);
        return image;
    }

    /// <summary>The place for a picture that the screen puts there later.</summary>
    public static Image Slot(Spot parent, string sprite = "")
    {
        var image = Add<Image>(parent, "picture").Stock();
        (image.Sprite, image.KeepsAspect, image.TakesHits) = (sprite.Length > 0 ? new(sprite) : null, true, false);
        return image;
    }

    /// <summary>A picture that is drawn to whatever shape its rectangle has.</summary>
    public static Image Panel(Spot parent, string sprite)
    {
        var image = Picture(parent, sprite);
        image.KeepsAspect = false;
        return image;
    }

    /// <summary>Puts a ground behind a row or a column, on the same object. Pointers go through.</summary>
    public static Image Ground(Spot layout, string sprite) => layout.Object.Add(new Image { Sprite = new(sprite), TakesHits = false });

    /// <summary>Takes the room that is left over in a row or a column, and so pushes the others apart.</summary>
    public static UiRect Gap(Spot line) => line.Object.Get<ColumnLayout>() is null ? Box(line, "gap").Stretching() : Box(line, "gap").Stretching(-1, 1);

    /// <summary>A white sign, for keys of a tone. On paper it takes a colour of its own and no edge.</summary>
    public static Image Sign(Spot parent, string sign, Tone? tone = null) => Picture(parent, SignName(sign, tone));

    /// <summary>A ground that things stand on. Pointers don't go through.</summary>
    /// <param name="parent">Where it goes.</param>
    /// <param name="plate">"card", "chosen", "dialog", "speech", "field", "counter", "label", "note", "tooltip", "tab" (a white line),
    /// "done", "better" (both pale green) or "pale" (behind a picture).</param>
    public static Image Plate(Spot parent, string plate)
    {
        var image = Add<Image>(parent, plate).Stock();
        image.Sprite = new($"plate/{plate}");
        return image;
    }

    /// <summary>Lets the field that holds it give it a better name.</summary>
    internal static T Stock<T>(this T part) where T : Component
    {
        part.Object.HasStockName = true;
        return part;
    }

    internal static string SignName(string sign, Tone? tone) => tone is null ? $"sign/{sign}" : $"sign/{sign}/{tone}";

    private static bool IsGround(string sprite) => sprite.Split('/')[0] is "stage" or "banner" or "plate" or "key" or "bar" or "head" or "white";
}
