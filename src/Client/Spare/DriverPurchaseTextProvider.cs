using Client.Interface.Tooltips;
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.Spare;

public sealed class DriverPurchaseTextProvider : TooltipTextProvider.ProductTooltipTextProvider
{
    public Parameters.PurchasedCurrencyConversion? Product;

    public override string ProvideText()
    {
        // anew each time: a card of a list shows one product after another
        if (Product is { } product)
            _data = new DriverPurchaseData(product.GetPurchaseDurationInterval, LocalizationHelper.FormatInt(product.TargetValue), product.AdAsPrice);
        return base.ProvideText();
    }
}
