using Server.Worlds;
using Simulation.Configuration;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Profiles;

namespace Server.Rules.Players;

/// <summary>Rules for a company's name, and for how it shows itself.</summary>
internal static class CompanyRules
{
    /// <summary>The client reads an empty name as a no.</summary>
    public static void TestName(World world, NameParam data)
    {
        if (!IsAllowed(world, ref data.Name)) data.Name = "";
    }

    /// <summary>The client pays when it hears that the server has. A no to the name lets it try again.</summary>
    public static bool TryApply(World world, CompanyInfoParam data)
    {
        if (IsAllowed(world, ref data.CompanyName) && world.Processor.TryApplyCompanyInfo(data))
        {
            world.Publish();
            return true;
        }

        world.Sandbox.SendEvent.Send(SimulatonDataPacketTypes.PlayerCompanyNameTest, new NameParam { Name = "" });
        return false;
    }

    /// <summary>The name that a company has is never refused: its logo can change all the same.</summary>
    private static bool IsAllowed(World world, ref string name)
    {
        if (name?.Length > 0 && name == world.Player.CompanyName) return true;

        name = PlainText.Clean(name ?? "");
        return name.Length > 0 && name.Length <= Parameters.Current.CompanyNameMaxLenght && !name.Any(char.IsControl)
            && RudeWords.AreMissingIn(name) && !Names.IsOfTheGame(name) && !world.Society.Companies.IsNameTaken(name, world.ID);
    }
}
