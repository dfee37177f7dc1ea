using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Tutorial.Targets;

/// <summary>Lets a part of a screen take clicks while its canvas doesn't. It takes away only what it has added, when its last user has gone.</summary>
public sealed class CanvasRaycastable
{
    private Loan? _loan;

    /// <summary>Things on the map need none, and get none.</summary>
    public static CanvasRaycastable Add(SceneObject target)
    {
        var loan = target.GetAbove<UiCanvas>() is null ? null : target.Get<Loan>() ?? Lend(target);
        loan?.Users += 1;
        if (loan is { Users: 1 }) Key.RefreshAll(target.GetBelow<Key>());
        return new() { _loan = loan };
    }

    public void Remove()
    {
        (var loan, _loan) = (_loan, null);
        if (!loan.IsAlive() || --loan.Users > 0) return;

        var keys = loan.Object.GetBelow<Key>();
        foreach (var added in loan.Added) added.Destroy();
        loan.Destroy();
        Key.RefreshAll(keys);
    }

    private static Loan Lend(SceneObject target)
    {
        var loan = target.Add<Loan>();
        if (target.Get<UiCanvas>() is null) loan.Added.Add(target.Add<UiCanvas>());
        if (target.Get<HitReceiver>() is null) loan.Added.Add(target.Add<HitReceiver>());
        return loan;
    }

    private sealed class Loan : Component
    {
        public int Users { get; set; }
        public List<Component> Added { get; } = [];
    }
}
