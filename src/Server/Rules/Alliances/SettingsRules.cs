/*
 * Judges the texts and settings that a player sends for an alliance: when he founds one, when he
 * edits it, and when a form has a single text checked beforehand. TryCreate and TryEdit share the
 * checks AreSound, AreKnown and IsSound, and touch the player or the alliance only after all
 * conditions have held. IsAllowed judges the texts and cleans them through its ref parameter, so
 * what is stored and told to others is the cleaned form left in the request. Both end a refusal
 * with TurnDown.
 */
using Server.Worlds;
using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Protocol.Payloads.Alliances;
using static Simulation.Alliances.AllianceEventHandling;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules.Alliances;

/// <summary>An alliance's name, what it says of itself and whom it takes. A no to the name ends the form's wait.</summary>
internal static class SettingsRules
{
    private static Parameters Rules => Parameters.Current;
    /// <summary>
    /// An alliance needs an office to be founded, so this is also the least level it may demand of
    /// newcomers.
    /// </summary>
    private static int LowestLevel => Rules.AllianceOfficeLevelInfos[0].UnlockPlayerLevel;

    /// <summary>The client reads an empty text as a no.</summary>
    public static void CheckText(World world, AllianceProfanityCheckParam data)
    {
        if (!IsAllowed(world, data.Type, ref data.Content)) data.Content = "";
    }

    /// <summary>The name that an alliance has is never refused: the rest can change all the same.</summary>
    /// <param name="world">The world of whoever has written it.</param>
    /// <param name="type">The kind of text.</param>
    /// <param name="text">Without what nobody should see afterwards.</param>
    public static bool IsAllowed(World world, ProfanityCheckType type, ref string text)
    {
        if (text is null) return false;
        // Compared before the cleaning, since the limits and word checks below could refuse a name
        // that is already in use.
        if (type == ProfanityCheckType.Name && text == world.Player.Alliance?.Name) return true;

        text = type == ProfanityCheckType.Name ? PlainText.Clean(text) : PlainText.LimitAccents(text);
        // Fits lets line breaks pass, so a name has to rule them out itself. A kind without a case
        // here is refused.
        return type switch
        {
            ProfanityCheckType.Name => Fits(text, Rules.AllianceNameMinLength, Rules.AllianceNameMaxLength) && !text.Contains('\n')
                && !Names.IsOfTheGame(text) && !world.Society.Alliances.IsNameTaken(text, world.Player.Alliance),
            ProfanityCheckType.Description => Fits(text, Rules.AllianceDescMinLength, Rules.AllianceDescMaxLength),
            ProfanityCheckType.Application => Fits(text, Rules.AllianceApplicationMinLength, Rules.AllianceApplicationMaxLength),
            _ => false,
        };
    }

    public static bool TryCreate(World world, AllianceCreationParam data)
    {
        var (player, logo) = (world.Player, new AllianceLogoData(data.Logo));
        var price = Rules.AllianceGeneral.CreationCostNotes + logo.GetCostNotes();
        if (player.Alliance is not null || world.Sandbox.AllianceOffice is null || player.LevelInfo.Level < LowestLevel
            || player.Notes < price || !logo.IsWhole
            || !AreSound(world, ref data.Name, ref data.Description) || !AreKnown(data.Language, data.Region, data.Tags)
            || !IsSound(data.EnlistmentMode, data.EnlistmentLevelRequirement))
        {
            // No notes have been paid here yet. The event gives back what the client has already
            // taken off on its side.
            world.Sandbox.SendEvent.AddNotes(price);
            return TurnDown(world);
        }

        player.PayWithNotes(price);
        world.Publish();
        world.Society.Memberships.Create(world, data);
        return true;
    }

    public static bool TryEdit(World world, AllianceSettingsParam data)
    {
        var logo = new AllianceLogoData(data.Logo);
        // Premium parts that the alliance doesn't own yet must first be bought through
        // TreasuryRules.TryBuyLogo. Editing costs nothing, so a refusal pays nothing back.
        if (MembershipRules.FindOwn(world, data.Alliance, Rules.AlliancePermissions.AdjustSettings) is not { } alliance
            || !logo.IsWhole || logo.GetUnownedPremiumParts(alliance).GetCostNotes() > 0
            || !AreSound(world, ref data.Name, ref data.Description) || !AreKnown(data.Language, data.Region, data.Tags)
            || !IsSound(data.EnlistmentMode, data.EnlistmentLevelRequirement))
        {
            return TurnDown(world);
        }

        alliance.Edit(data);
        world.Society.Post.Tell(alliance.Members.Keys, Types.AllianceSettingsEdit, data);
        world.Society.SaveSoon();
        return true;
    }

    /// <summary>
    /// The minimum counts without outer blanks, the maximum with them: at a minimum of 3, two
    /// letters between four blanks are too short, though the text has six signs.
    /// </summary>
    private static bool Fits(string text, int least, int most) =>
        text.Trim().Length >= least && text.Length <= most && !text.Any(sign => char.IsControl(sign) && sign != '\n')
            && RudeWords.AreMissingIn(text);

    private static bool AreSound(World world, ref string name, ref string description) =>
        IsAllowed(world, ProfanityCheckType.Name, ref name) && IsAllowed(world, ProfanityCheckType.Description, ref description);

    /// <summary>
    /// The last comparison also catches duplicates: of the tags A, A and B, only two known ones are
    /// found, which isn't the three that were sent.
    /// </summary>
    private static bool AreKnown(string language, string region, List<string> tags) =>
        (language == Rules.Other.ID || Rules.Languages.Exists(known => known.IsGeneral && known.ID == language))
        && (region == Rules.International.ID || Rules.Regions.Exists(known => known.ID == region))
        && tags.Count == Rules.AllianceTagCount && Rules.AllianceTags.Count(known => tags.Contains(known.ID)) == tags.Count;

    private static bool IsSound(AllianceEnlistmentMode mode, int level) =>
        AllianceEnlistmentMode.LookupTable.ContainsKey(mode.ToString()) && level >= LowestLevel && level <= Rules.PlayerLevelInfos.Count;

    private static bool TurnDown(World world)
    {
        world.Sandbox.SendEvent.AllianceProfanityCheck(ProfanityCheckType.Name, "");
        return false;
    }
}
