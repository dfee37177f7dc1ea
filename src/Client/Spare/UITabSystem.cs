using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>A row of tabs that shows the page of the selected one by itself.</summary>
public sealed class UITabSystem : Component
{
    public List<TabPage> TabPages = [];
    public int SelectedTab;

    /// <summary>The original of all tabs.</summary>
    public UITab TabElement = null!;

    /// <summary>The height of the others, and of the selected one.</summary>
    public Vector2 TabHeight;

    public static UITabSystem Create(Spot parent, params ReadOnlySpan<TabPage> pages)
    {
        var row = Part.Row(parent, "tabs", 18, Alignment.LowerLeft);
        var template = UITab.Create(row, new UITab()).Wide(210).Hidden();
        var system = new UITabSystem { TabPages = [.. pages], TabElement = template, TabHeight = new(46, 50) };
        template.OnClick.Bind(() => system.SelectTab(template));
        return row.Object.Add(system);
    }

    public void LoadTabs()
    {
        for (var i = 0; i < TabPages.Count; i++)
        {
            var tab = TabPages[i].Tab ??= CreateTab();
            tab.LoadTab(i != SelectedTab, TabPages[i].DesignType);
            UpdatePage(i, SelectedTab);
        }
    }

    public void UpdatePage(int index, int selectedTabIndex)
    {
        TabPages[index].Tab?.ResizeTab(index == selectedTabIndex ? TabHeight.Y : TabHeight.X);
        TabPages[index].Content.SetActive(index == selectedTabIndex);
    }

    /// <summary>A tab of no page hides them all.</summary>
    public void SelectTab(UITab selected)
    {
        SelectedTab = TabPages.FindIndex(page => page.Tab == selected);
        LoadTabs();
    }

    protected override void OnStart() => LoadTabs();

    private UITab CreateTab()
    {
        var tab = TabElement.Object.Copy(Object).Get<UITab>()!;
        tab.Show();
        return tab;
    }
}
