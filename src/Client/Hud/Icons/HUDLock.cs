using Client.Interface.Controls;
using Engine.Scenes;
using Simulation.Players;

namespace Client.Hud.Icons;

/// <summary>Keeps a key of the HUD grey, or away, until the company has reached a level.</summary>
public abstract class HUDLock<T> : Component, IRestrictedUIElement where T : HUDLock<T>
{
    public UILevelRestrictedElement RestrictedElement = null!;

    public virtual bool IsRestricted => PlayerData.Client?.LevelInfo.Level < AllowedLevel;
    public abstract int AllowedLevel { get; }
    public abstract string RestrictedName { get; }

    /// <summary>Called while a screen is laid out.</summary>
    public T Locking(CustomButton key, bool doHide = false)
    {
        RestrictedElement = UILevelRestrictedElement.Create(key, doHide: doHide);
        return key.Object.Add((T)this);
    }

    public virtual void Init()
    {
        RestrictedElement.Set(this);
        Refresh();
    }

    public virtual void Refresh() => RestrictedElement.Refresh();
}
