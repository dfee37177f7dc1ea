/*
 * Holds the sounds that one event can make and draws one by weight, or logs an error and gives
 * null without any.
 */
using Engine.Logs;

namespace Client.Sounds;

public sealed class EventAudioVariants(params List<EventAudioVariantAsset> variants)
{
    public List<EventAudioVariantAsset> Variants { get; } = variants;

    public EventAudioVariantAsset? GetVariant()
    {
        // The cast cuts off fractions: 2.7 weighs 2, and 0.9 weighs 0.
        if (Variants.Count > 0) return Variants.GetRandomWeighted(static variant => (int)variant.Weight);
        Log.Error("AudioEvent.GetVariant: Error, event has no variants!");
        return null;
    }
}
