using Client.Widgets;
using Engine.Scenes;

namespace Client.Interface.Controls;

/// <summary>Runs a bar of tabs for an owner who turns the pages himself.</summary>
public sealed class UITabController : Component
{
    public TabBar Bar = null!;
    public TabSceneObjectPair[] Pairs = [];

    /// <summary>Fills a bar, such as that of a frame. The first tab is chosen.</summary>
    public static UITabController Create(TabBar bar, params ReadOnlySpan<(Term Text, string Sign)> tabs)
    {
        foreach (var (text, sign) in tabs) bar.Add(text, sign);
        var pairs = bar.Tabs.Select(static tab => new TabSceneObjectPair { A = tab.IdleFace.Object, B = tab.ChosenFace.Object });
        return bar.Object.Add(new UITabController { Bar = bar, Pairs = [.. pairs] });
    }

    /// <summary>A click on the chosen tab does nothing.</summary>
    public void SetListeners(Action<int> onTabClick)
    {
        foreach (var (index, tab) in Bar.Tabs.Index())
            tab.Clicked.Add(() =>
            {
                if (!tab.IsChosen) onTabClick(index);
            });
    }

    public void ActivateTab(int index)
    {
        for (var i = 0; i < Pairs.Length; i++) Pairs[i].Toggle(i == index);
    }

    public void TabParentSetActive(int index, bool value) => Bar.Tabs[index].SetActive(value);

    /// <summary>Two things of which one shows.</summary>
    [Authored]
    public class SceneObjectPair
    {
        public SceneObject A = null!, B = null!;

        public virtual void Toggle(bool state)
        {
            A.SetActive(!state);
            B.SetActive(state);
        }
    }

    /// <summary>A tab's idle ground (A) and its chosen one (B).</summary>
    [Authored]
    public sealed class TabSceneObjectPair : SceneObjectPair;
}
