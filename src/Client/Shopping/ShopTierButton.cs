using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Shopping;

/// <summary>The tab of one tier of factories. Its red mark counts those that can be built.</summary>
public sealed class ShopTierButton : Component
{
    public Button Button = null!;
    public Badge Tag = null!;

    public static ShopTierButton Create(TabBar bar, int tier, Action clicked)
    {
        var tab = bar.Add(Term.Of("General/TIER_TEXT", tier), clicked: clicked);
        return tab.Object.Add(new ShopTierButton { Button = tab.Button, Tag = Badge.Create(tab) });
    }
}
