using Client.Widgets;
using Engine.Scenes;
using Simulation.Catalog;

namespace Client.PanelKit;

/// <summary>A key before it exists: a panel makes a copy of its template and hands that back to be bound.</summary>
public abstract class QelLibUIParamBase
{
    /// <summary>Names its tone; none leaves it that of the template.</summary>
    public AnimationController? Animator;
    public Action? OnButtonClick;

    /// <summary>The key would lead to something that this game is played without, so its panel makes none of it.</summary>
    public bool IsLeftOut;

    /// <summary>Enter may press it, if it is the first of its panel and shows no price.</summary>
    public virtual bool TakesEnter => false;

    /// <param name="btn">The copy.</param>
    /// <param name="additionalClickAction">The panel's own deed, after that of the key.</param>
    public abstract void IniButton(SceneObject btn, Action? additionalClickAction);

    public abstract Template GetTemplate();

    /// <param name="key">To colour.</param>
    /// <param name="usual">The tone for a record that names none.</param>
    internal void Paint(Key key, Tone usual)
    {
        key.Tone = usual;
        key.Wear(Animator);
    }

    protected void Paint(SceneObject btn) => Paint(btn.Get<Key>()!, btn.Get<Key>()!.Tone);

    protected void Click(Action? additionalClickAction)
    {
        OnButtonClick?.Invoke();
        additionalClickAction?.Invoke();
    }
}
