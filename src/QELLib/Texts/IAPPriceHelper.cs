using System.Globalization;

namespace QELLib.Texts;

public static class IAPPriceHelper
{
    /// <summary>With as many digits as the amount carries: "4.90€".</summary>
    public static string EURPriceToString(decimal amount) => amount.ToString(CultureInfo.InvariantCulture) + "€";
}
