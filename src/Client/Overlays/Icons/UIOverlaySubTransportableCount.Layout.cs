/*
 * Builds the two looks of a counted cargo icon, a round bubble and a square tile. Both start from
 * CreateBody, fill in the fields that only their look supplies and end in Wear, which assigns the
 * shared fields and attaches the icon to the body. An icon can be refreshed only after that, since
 * Refresh uses the count and the sparks.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Overlays.Icons;

public partial class UIOverlaySubTransportableCount
{
    /// <summary>A bubble.</summary>
    public static new UIOverlaySubTransportableCount Create(Spot parent, float size)
    {
        var icon = new UIOverlaySubTransportableCount();
        CreateBubble(parent, icon, size);
        return icon;
    }

    /// <summary>Round wants.</summary>
    protected static Bubble CreateBubble(Spot parent, UIOverlaySubTransportableCount icon, float size = Bubble.Size)
    {
        var body = CreateBody(parent, icon, size);
        var bubble = Bubble.Create(body, size).Centered(size, size);
        (icon.FillProgressImage, icon.Sparks, icon.EventIcon) = (bubble.Dial, bubble.Sparks, bubble.EventMark);
        icon.Wear(body, bubble, bubble.Picture, bubble.Count);
        return bubble;
    }

    /// <summary>Square gives.</summary>
    protected static Tile CreateTile(Spot parent, UIOverlaySubTransportableCount icon)
    {
        var body = CreateBody(parent, icon, Tile.Size);
        var tile = Tile.Create(body).Centered(Tile.Size, Tile.Size);
        icon.Sparks = Bubble.CreateSparks(tile).Hidden();
        icon.EventIcon = Bubble.CreateEventMark(tile);
        // The sparks and the event mark were added after the count and would otherwise lie over
        // it.
        tile.Count.Object.ToFront();
        icon.Wear(body, tile, tile.Picture, tile.Count);
        return tile;
    }

    private void Wear(UiRect body, Component look, Image picture, CountTag count)
    {
        (HighlightTarget, TransportableIconImage, CountBg, CountText) = (look.Object, picture, count, count.Caption);
        count.Face.TakesHits = true;
        body.Object.Add(this);
    }
}
