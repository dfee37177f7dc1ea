/*
 * Turns events of an alliance into lines for its chat. Each nested kind keeps only what happened,
 * and GetMessage puts it into a localized term when called, so the wording isn't fixed when the
 * line is made. Kinds about one member derive from Deed, and those where a member acts on another
 * from Verdict; these two also supply the profiles behind the line. The two level-up kinds name
 * nobody and derive straight from the outer class. The order of the arguments differs between
 * kinds and has to match the localized terms.
 */
using Simulation.Alliances;
using Simulation.Alliances.Boosts;
using Simulation.Alliances.Perks;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;

namespace Simulation.Chat;

public abstract partial class ChatSystemMessageData : ChatMessageData
{
    /// <summary>
    /// Looked up at each call and not kept, so a change of Parameters.Current shows in the next
    /// text that is built.
    /// </summary>
    private static Parameters.AllianceChatSystemMessageLocalizationInfo Terms => Parameters.Current.AllianceChatSystemMessageLocalizations;

    /// <summary>Without the level that such a name ends in. A kind that the game no longer has is nameless.</summary>
    private static string NameOfKind(string? term) => term is null ? "" : Texts.Format(term, "").Trim();

    /// <summary>Tells what a member has done.</summary>
    public abstract class Deed(ProfileInfo profile) : ChatSystemMessageData
    {
        public ProfileInfo Profile { get; } = profile;
        public override IEnumerable<ProfileInfo> Profiles => [Profile];
    }

    /// <summary>Tells what a member has done to another.</summary>
    public abstract class Verdict(ProfileInfo profile, ProfileInfo target) : Deed(profile)
    {
        public ProfileInfo Target { get; } = target;
        /// <summary>
        /// Replaces the list of Deed, which holds only the member who acted; he stays first.
        /// </summary>
        public override IEnumerable<ProfileInfo> Profiles => [Profile, Target];
    }

    public sealed partial class BoosterActivate(ProfileInfo profile, AllianceBoosterBaseInfo? booster) : Deed(profile)
    {
        public AllianceBoosterBaseInfo? Booster { get; } = booster;
        /// <summary>
        /// A null booster becomes an empty name through NameOfKind, so the line is still built,
        /// only without the name.
        /// </summary>
        public override string GetMessage() => Texts.Format(Terms.BoosterActivate, NameOfKind(Booster?.NameLocalization), Profile.CompanyName);
    }

    public sealed partial class BoosterUpgrade(ProfileInfo profile, AllianceBoosterBaseInfo? booster) : Deed(profile)
    {
        public AllianceBoosterBaseInfo? Booster { get; } = booster;
        public override string GetMessage() => Texts.Format(Terms.BoosterUpgrade, NameOfKind(Booster?.NameLocalization), Profile.CompanyName);
    }

    public sealed partial class Demote(ProfileInfo profile, ProfileInfo target, AllianceRole role) : Verdict(profile, target)
    {
        public AllianceRole Role { get; } = role;
        /// <summary>
        /// The demoted member comes first and the one who did it last, the reverse of the
        /// constructor's order.
        /// </summary>
        public override string GetMessage() =>
            Texts.Format(Terms.Demote, Target.CompanyName, Texts.Translate(Role.Info.Localization), Profile.CompanyName);
    }

    public sealed partial class Donate(ProfileInfo profile, AlliancePrice donation) : Deed(profile)
    {
        public AlliancePrice Donation { get; } = donation;
        /// <summary>
        /// The currency's name is translated first and then put through InSentence, because it
        /// stands inside the sentence, after the amount.
        /// </summary>
        public override string GetMessage() => Texts.Format(
            Terms.Donate, Profile.CompanyName, Donation.Amount, LocalizationHelper.InSentence(Texts.Translate(Donation.Currency.Info.Localization)));
    }

    public sealed partial class Join(ProfileInfo profile) : Deed(profile)
    {
        public override string GetMessage() => Texts.Format(Terms.Join, Profile.CompanyName);
    }

    public sealed partial class Kick(ProfileInfo profile, ProfileInfo target) : Verdict(profile, target)
    {
        public override string GetMessage() => Texts.Format(Terms.Kick, Target.CompanyName, Profile.CompanyName);
    }

    public sealed partial class Leave(ProfileInfo profile) : Deed(profile)
    {
        public override string GetMessage() => Texts.Format(Terms.Leave, Profile.CompanyName);
    }

    public sealed partial class LevelUpBooster : ChatSystemMessageData
    {
        /// <summary>
        /// Nothing is kept about the booster, so the term is translated without arguments.
        /// </summary>
        public override string GetMessage() => Texts.Translate(Terms.LevelUpBooster);
    }

    public sealed partial class LevelUpPerk : ChatSystemMessageData
    {
        public override string GetMessage() => Texts.Translate(Terms.LevelUpPerk);
    }

    public sealed partial class PerkUpgrade(ProfileInfo profile, AlliancePerkBaseInfo? perk) : Deed(profile)
    {
        public AlliancePerkBaseInfo? Perk { get; } = perk;
        public override string GetMessage() => Texts.Format(Terms.PerkUpgrade, NameOfKind(Perk?.NameLocalization), Profile.CompanyName);
    }

    public sealed partial class Promote(ProfileInfo profile, ProfileInfo target, AllianceRole role) : Verdict(profile, target)
    {
        public AllianceRole Role { get; } = role;
        /// <summary>
        /// Takes the same order as Demote: target, role, then the member who acted.
        /// </summary>
        public override string GetMessage() =>
            Texts.Format(Terms.Promote, Target.CompanyName, Texts.Translate(Role.Info.Localization), Profile.CompanyName);
    }
}
