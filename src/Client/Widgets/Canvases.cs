using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>The layers of the interface: one canvas for each <see cref="ScreenOrder"/>, made when first asked for.</summary>
public static class Canvases
{
    private const float ReadableSize = 11;

    private static readonly Dictionary<ScreenOrder, SceneObject> WithTheWorld = [], ForEver = [];

    /// <summary>The receivers of clicks on the canvases that come with the world. The guided start switches them off.</summary>
    public static List<HitReceiver> Receivers => [.. WithTheWorld.Values.Where(canvas => canvas.IsAlive()).Select(canvas => canvas.Get<HitReceiver>()!)];

    /// <summary>The canvas of an order that comes and goes with the player's world.</summary>
    public static SceneObject For(ScreenOrder order)
    {
        if (WithTheWorld.TryGetValue(order, out var canvas) && IsInAScene(canvas)) return canvas;
        return WithTheWorld[order] = Create($"{order}", OrderOf(order));
    }

    /// <summary>The canvas for parts that must work without a world. It outlives a reload, and lies just above the other canvas of its order.</summary>
    public static SceneObject Lasting(ScreenOrder order)
    {
        if (ForEver.TryGetValue(order, out var canvas) && IsInAScene(canvas)) return canvas;
        canvas = ForEver[order] = Create($"lasting {order}", OrderOf(order) + 1);
        canvas.Survive();
        return canvas;
    }

    /// <summary>The number for a canvas that somebody makes himself.</summary>
    public static int OrderOf(ScreenOrder order) => 2 * (int)order;

    /// <summary>New ones for the scene that is being built.</summary>
    internal static void CreateAll()
    {
        WithTheWorld.Clear();
        foreach (var order in Enum.GetValues<ScreenOrder>()) For(order);
    }

    // one that was asked for while a template was built never comes to life
    private static bool IsInAScene(SceneObject canvas) => canvas.IsAlive() && canvas.Scene is not null;

    private static SceneObject Create(string name, int order)
    {
        var canvas = new SceneObject(name);
        canvas.Add<UiRect>();
        canvas.Add<HitReceiver>();
        canvas.Add(new UiCanvas { Order = order, ReadableSize = ReadableSize });
        return canvas;
    }
}
