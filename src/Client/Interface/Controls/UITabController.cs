using Client.Widgets;
using Engine.Scenes;

namespace Client.Interface.Controls;

/// <summary>Runs a bar of tabs for an owner who turns the pages himself.</summary>
public sealed class UITabController : Component
{
    public TabBar Bar = null!;

    /// <summary>Fills a bar, such as that of a frame. The first tab is chosen.</summary>
    public static UITabController Create(TabBar bar, params ReadOnlySpan<(Term Text, string Sign)> tabs)
    {
        foreach (var (text, sign) in tabs) bar.Add(text, sign);
        return bar.Object.Add(new UITabController { Bar = bar });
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

    public void ActivateTab(int index) => Bar.Choose(index);
    public void TabParentSetActive(int index, bool value) => Bar.Tabs[index].SetActive(value);
}
