namespace Engine.Interface;

/// <summary>How long something wants to be along one axis; -1 where it doesn't care.</summary>
/// <param name="Min">The least size, which is always kept.</param>
/// <param name="Preferred">Granted if there's room.</param>
/// <param name="Flexible">Its share of the room that is left over then.</param>
public readonly record struct SizeWish(float Min, float Preferred, float Flexible = -1)
{
    public static readonly SizeWish None = new(-1, -1);

    private bool IsNone => Min < 0 && Preferred < 0 && Flexible < 0;

    /// <summary>The wish of all components of an object together. An object that wants nothing keeps its size.</summary>
    internal static SizeWish Of(UiRect rect, Axis axis)
    {
        SizeWish own = None, others = None;
        var components = rect.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not IWishesSize wisher || !components[i].Enabled) continue;
            var wish = wisher.GetWish(axis);
            if (wisher is LayoutElement) own = wish;
            else others = new(MathF.Max(others.Min, wish.Min), MathF.Max(others.Preferred, wish.Preferred), MathF.Max(others.Flexible, wish.Flexible));
        }
        if (own.IsNone && others.IsNone) return new(rect.Size.Along(axis), rect.Size.Along(axis), 0);

        var min = MathF.Max(0, own.Min >= 0 ? own.Min : others.Min);
        var preferred = own.Preferred >= 0 ? own.Preferred : others.Preferred;
        return new(min, MathF.Max(min, preferred), MathF.Max(0, own.Flexible >= 0 ? own.Flexible : others.Flexible));
    }
}
