using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Something that a place wants: its picture on a white disc, a ring for how much has come, and the count below.</summary>
public sealed class Bubble : Component
{
    public const float Size = 76, Apart = 88, IngredientSize = 64;

    private const float PictureShare = 0.7f, EmptyShare = 0.64f;

    public Image Rays = null!;
    public Image Disc = null!;
    public Image Dial = null!;
    public Image Picture = null!;
    public CountTag Count = null!;
    public Marker Tick = null!;

    /// <summary>They circle while vehicles work for it.</summary>
    public UiRect Sparks = null!;

    /// <summary>The mark of a thing that counts for the running event. Hidden at first.</summary>
    public Image EventMark = null!;

    public Tone RingTone { set => Dial.Sprite = new($"dial/{value}"); }

    /// <summary>The cargo can be collected. From afar the sunny disc is what tells it from the others.</summary>
    public bool IsDone
    {
        set
        {
            (RingTone, Disc.Color) = (value ? Tone.Green : Tone.Blue, value ? Palette.SunnyPaper : Color.White);
            Rays.SetActive(value);
            Tick.SetActive(value);
        }
    }

    /// <summary>A place for an order that hasn't come yet. It steps back behind those that have.</summary>
    public bool IsEmpty
    {
        set
        {
            var share = value ? EmptyShare : 1;
            Disc.Covering(share);
            Picture.Covering(PictureShare * share);
            Dial.SetActive(!value);
        }
    }

    public void Show(Sprite? cargo, string count, float progress, bool isAtWork = false)
    {
        Dress(cargo, progress, isDone: false);
        Count.Show(count, isAtWork ? Tone.Blue : Tone.Navy);
        Sparks.SetActive(isAtWork);
    }

    public void ShowDone(Sprite? cargo) => Dress(cargo, 1, isDone: true);

    public void ShowEmpty()
    {
        Dress(new(Part.SignName("DotsHorizontal", null)), 0, isDone: false);
        (Picture.Color, IsEmpty) = (Palette.SoftSign, true);
    }

    public static Bubble Create(Spot parent, float size = Size)
    {
        var box = Part.Box(parent, "bubble").Stock().Sized(size, size);
        var bubble = new Bubble
        {
            Rays = Part.Picture(box, "rays").Covering(2.1f).Tinted(Palette.Sunshine).Turning(20),
            Disc = Part.Picture(box, "disc").Filling(),
            Dial = Part.Picture(box, "dial/blue").Filling(),
            Picture = Part.Slot(box).Covering(PictureShare),
            Sparks = CreateSparks(box),
            Count = CountTag.Create(box),
            Tick = Marker.Create(box, Tone.Green, "CheckBold").At(Alignment.LowerCenter, 0, -15, 30, 30),
            EventMark = CreateEventMark(box),
        };
        bubble.Dial.FillMethod = FillMethod.Clockwise;
        bubble.Show(null, "", 0);
        return box.Object.Add(bubble);
    }

    internal static Image CreateEventMark(Spot box) => Part.Picture(box, "solid/Star/gold/rim").At(Alignment.UpperRight, -9, -9, 34, 34).Hidden();

    internal static UiRect CreateSparks(Spot box)
    {
        var sparks = Part.Box(box, "sparks").Filling().Turning(90);
        foreach (var side in (Alignment[])[Alignment.MiddleLeft, Alignment.MiddleRight])
            Part.Sign(sparks, "StarFourPoints", Tone.Blue).At(side, -4, 0, 15, 15);
        return sparks;
    }

    private void Dress(Sprite? picture, float progress, bool isDone)
    {
        (Picture.Sprite, Picture.Color, Dial.Fill, IsDone, IsEmpty) = (picture, Color.White, progress, isDone, false);
        Count.SetActive(false);
        Sparks.SetActive(false);
    }
}
