using Engine.Scenes;

namespace Client.Interface.Lists;

/// <summary>The common part of lists of all kinds.</summary>
public abstract class UILoopListBase : Component
{
    /// <summary>The object of an item's template has one of these as its name.</summary>
    public enum LoopListTemplateName
    {
        None,
        ScoreItemTemplate,
        RouteItemTemplate,
        RouteItemRequestTemplate,
        VehicleItemStrip,
        VehicleItemGridContainer,
        VehicleItemShopTemplate,
        FacilityUpgradeItem,
        ShopCardTemplate,
        UIEventPlayerElement,
        UIListLoadingElement,
        UIGoalItemTemplate,
        ShipItemShopTemplate,
        ChatMessageTemplate,
        ShopCardOfferwall,
        ShopCardSubscription,
        ShopCardFacility,
    }

    public static string GetTemplateName(LoopListTemplateName name) => name.ToString();

    /// <summary>Gives a template its name: <c>spot => Name(RouteRow.Create(spot), RouteItemTemplate)</c>.</summary>
    public static T Name<T>(T template, LoopListTemplateName name) where T : Component
    {
        template.Object.Name = GetTemplateName(name);
        return template;
    }
}
