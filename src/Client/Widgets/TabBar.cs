using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A line of tabs. A click only calls the screen, which then says which one is chosen.</summary>
public sealed class TabBar : Component
{
    public List<Tab> Tabs = [];

    [Authored] private float _tabWidth;

    /// <param name="parent">Where it goes.</param>
    /// <param name="tabWidth">0 lets them share the line, the longer text getting more.</param>
    public static TabBar Create(Spot parent, float tabWidth = 0) =>
        Part.Row(parent, "tabs", 12).High(48).StretchingChildren().Object.Add(new TabBar { _tabWidth = tabWidth });

    public Tab Add(Term? text, string sign = "", Action? clicked = null)
    {
        var tab = Tab.Create(this, text, sign);
        if (_tabWidth > 0) tab.Object.Get<LayoutElement>()!.MinWidth = _tabWidth;
        else tab.Stretching();
        if (clicked is not null) tab.Clicked.Bind(clicked);
        tab.IsChosen = Tabs.Count == 0;
        Tabs.Add(tab);
        return tab;
    }

    public void Choose(int place)
    {
        for (var i = 0; i < Tabs.Count; i++) Tabs[i].IsChosen = i == place;
    }
}
