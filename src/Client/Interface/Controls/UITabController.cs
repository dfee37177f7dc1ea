using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Interface.Controls;

/// <summary>A bar of tabs whose owner turns the pages.</summary>
public sealed class UITabController : Component
{
    public List<TabSceneObjectPair> Pairs = [];

    /// <summary>Fills a row or a column with tabs of one size. The first is chosen.</summary>
    public static UITabController Create(LineLayout line, params ReadOnlySpan<(Term Text, string Sign)> tabs)
    {
        var controller = new UITabController();
        foreach (var (text, sign) in tabs)
        {
            var place = Part.Box(line, "tab place").High(48).Stretching(1, 0);
            place.Get<LayoutElement>()!.PreferredWidth = 0;
            var (idle, chosen) = (Tab.Create(place, text, sign).Filling(), Tab.Create(place, text, sign).Filling());
            (chosen.IsChosen, chosen.Button.Enabled) = (true, false);
            controller.Pairs.Add(new() { A = idle.Object, B = chosen.Object });
        }
        controller.ActivateTab(0);
        return line.Object.Add(controller);
    }

    /// <summary>For layouts that bind each tab, and for the guided start.</summary>
    public Button GetButton(int index) => Pairs[index].A.Get<Button>()!;

    public void SetListeners(Action<int> onTabClick)
    {
        foreach (var index in Enumerable.Range(0, Pairs.Count)) GetButton(index).Clicked.Add(() => onTabClick(index));
    }

    public void ActivateTab(int index)
    {
        for (var i = 0; i < Pairs.Count; i++) Pairs[i].Toggle(i == index);
    }

    public void TabParentSetActive(int index, bool value)
    {
        Pairs[index].A.Parent!.SetActive(value);
        Pairs[index].B.Parent!.SetActive(value);
    }

    /// <summary>Two objects of which one is shown.</summary>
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

    /// <summary>The tab that can be clicked, and the chosen one in its place.</summary>
    public sealed class TabSceneObjectPair : SceneObjectPair;
}
