/*
 * The key's category is "Parameters", unlike the class name, so it can't be derived from that.
 */
namespace Simulation.Localization;

public static partial class LocalizedTerms
{
    public static class Products
    {
        public static string IAP_INFINITEREQUESTGENERATION_NAME => Texts.Translate("Parameters/IAP_INFINITEREQUESTGENERATION_NAME");
    }
}
