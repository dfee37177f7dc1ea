/*
 * Describes a reward to the player: its picture, number, unit, colour and sound, each chosen by
 * Type. A text is made of two parts, GetValueText1 for the number and GetValueText2 for the label,
 * and both take their colour from GetRewardTextColor. Most members are virtual, so that a derived
 * reward can show something other than a counter. Kinds without a case fall back to white, silence
 * or an empty label.
 */
using Engine.Logs;
using Engine.Pictures;
using Newtonsoft.Json;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>A kind of reward and an amount, as levels, bundles and offers name it. It knows how it looks, not how to be granted.</summary>
    public class PlayerReward
    {
        /// <summary>The amount, or the new limit where a limit is raised.</summary>
        public int IntValue;

        public PlayerRewardType Type;

        /// <summary>A counter goes up, rather than a thing being handed over.</summary>
        [JsonIgnore] public virtual bool IsResource => true;

        /// <summary>
        /// Two rewards are equal when kind and amount match, even if one of them is of a derived
        /// class that doesn't override this.
        /// </summary>
        public override bool Equals(object? obj) => obj is PlayerReward other && other.Type == Type && other.IntValue == IntValue;
        /// <summary>
        /// Built from the same two fields as Equals, so equal rewards share a hash. Both fields can
        /// be changed, so a reward mustn't change while it is a key in a set or dictionary.
        /// </summary>
        public override int GetHashCode() => $"{Type}{IntValue}".GetHashCode();

        /// <summary>
        /// The default picture depends on the kind alone; otherwise the amount has a say too.
        /// </summary>
        public virtual Sprite? GetSprite(bool useDefault) =>
            useDefault ? ObjectParams.Current.GetRewardSprite(Type) : ObjectParams.Current.GetRewardSprite(Type, IntValue);

        /// <summary>Hands over a picture that takes a while.</summary>
        public virtual void GetSprite(Action<Sprite?> onResult)
        {
            // Rewards of this class have their picture at once through the other overload. The
            // callback still gets its null before the exception, so a derived class that loads its
            // picture must override this without calling the base.
            Log.Error(Type.ToString());
            onResult(null);
            throw new NotSupportedException($"the picture of {Type} comes at once");
        }

        public virtual Vector2 GetAnchorMin() => ObjectParams.Current.GetAnchorMin(ConvertToType(Type), IntValue);
        public virtual Vector2 GetAnchorMax() => ObjectParams.Current.GetAnchorMax(ConvertToType(Type), IntValue);

        /// <summary>The number, without what the player has already.</summary>
        public virtual string GetValueText1(PlayerData player, bool useColor)
        {
            // For the two limits IntValue is the new total, so the gain is shown: a limit of 12
            // for a player with 9 drivers reads 3. These return before the colouring below, so
            // useColor has no effect on them.
            if (Type == PlayerRewardType.DriverCount) return LocalizationHelper.FormatInt(IntValue - player.DriverCount);
            if (Type == PlayerRewardType.FuelPoolCapacity) return LocalizationHelper.FormatInt(IntValue - player.FuelCapacity);

            // CoinsByNoteValue holds an amount in notes, which is turned into coins for this
            // player before it is shown.
            var number = LocalizationHelper.FormatInt(Type == PlayerRewardType.CoinsByNoteValue ? player.GetCoinsEquivalent(IntValue) : IntValue);
            return useColor ? number.InColor(GetRewardTextColor(false)) : number;
        }

        /// <summary>The unit of the number.</summary>
        public virtual string GetValueText2(bool useColor) => GetValueText2(GetRewardTextColor(!useColor), useColor);

        public virtual string GetValueText2(Color color, bool useColor)
        {
            var label = GetLabel();
            return useColor ? label.InColor(color) : label;
        }

        public virtual UIAudioTypes GetClip() => Type switch
        {
            PlayerRewardType.Coins or PlayerRewardType.CoinsByNoteValue => UIAudioTypes.GainCoins,
            PlayerRewardType.EventTickets => UIAudioTypes.GainEventTickets,
            PlayerRewardType.Fuel => UIAudioTypes.GainFuel,
            PlayerRewardType.Notes => UIAudioTypes.GainNotes,
            PlayerRewardType.PlayerXP => UIAudioTypes.SequenceTickPlayerXp,
            PlayerRewardType.Token => UIAudioTypes.GainTokens,
            _ => UIAudioTypes.None,
        };

        /// <summary>
        /// With useDefault the text is white whatever the kind. Otherwise the kind picks a key in
        /// the colour list, and white is also the answer when no entry matches.
        /// </summary>
        public Color GetRewardTextColor(bool useDefault)
        {
            var key = Type switch
            {
                PlayerRewardType.Coins or PlayerRewardType.CoinsByNoteValue => "CoinsText",
                PlayerRewardType.Fuel => "FuelText",
                PlayerRewardType.Notes => "NotesText",
                PlayerRewardType.PlayerXP => "Reward Dark Blue",
                _ => null,
            };
            return useDefault ? Color.White : ObjectParams.Current.ColorDictionary.Find(entry => entry.Key == key)?.Color ?? Color.White;
        }

        /// <summary>
        /// GetValueText2 puts the colour on this afterwards. It is private, so a derived class with
        /// its own label overrides GetValueText2 instead.
        /// </summary>
        private string GetLabel()
        {
            switch (Type)
            {
                case PlayerRewardType.DriverCount: return LocalizedTerms.General.REWARD_CARD_DRIVER_LIMIT_TITLE;
                case PlayerRewardType.FuelPoolCapacity: return LocalizedTerms.General.FUEL_CAPACITY_TEXT;
                // The one label that contains the amount itself.
                case PlayerRewardType.GarageCapacity: return string.Format(LocalizedTerms.Bundle.GARAGE_SPACE_INCREASED_TO_PARAMS_0, IntValue);
                case PlayerRewardType.Coins or PlayerRewardType.CoinsByNoteValue: return LocalizedTerms.General.TYPE_COINS_PLURAL;
                case PlayerRewardType.EventTickets: return LocalizedTerms.General.TYPE_EVENT_TICKETS_PLURAL;
                case PlayerRewardType.Fuel: return LocalizedTerms.General.TYPE_FUEL_PLURAL;
                case PlayerRewardType.Notes: return LocalizedTerms.General.TYPE_NOTES_PLURAL;
                case PlayerRewardType.PlayerXP: return LocalizedTerms.General.PLAYER_XP_TEXT;
                case PlayerRewardType.Token: return LocalizedTerms.General.TOKENS_TEXT;
                default:
                    // A kind without a case gets an empty label and a warning, so the display goes
                    // on without a unit.
                    Logger.LogWarning("Attempting to get unhandled reward type localization text!");
                    return "";
            }
        }
    }
}
