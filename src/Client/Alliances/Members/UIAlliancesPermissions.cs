/*
 * Shows the permissions that one leading role holds, and lets the player step through the roles.
 * The stepper calls IncrementRole, which finds the neighbouring role and passes it to ShowRole.
 * ShowRole remembers it in _role, where the next step starts from. Each time the sheet is enabled
 * it begins again with Manager.
 */
using Client.Widgets;
using Simulation.Alliances;
using Simulation.Sounds;

namespace Client.Alliances.Members;

/// <summary>The rights of each of the leading roles.</summary>
public sealed class UIAlliancesPermissions : AllianceSheet
{
    private static readonly AllianceRole[] Roles = [AllianceRole.Manager, AllianceRole.Director, AllianceRole.CEO];

    public Stepper RoleName = null!;
    public FactRow PermissionTemplate = null!;

    private AllianceRole _role = AllianceRole.Manager;

    public void ShowRole(AllianceRole role)
    {
        _role = role;
        RoleName.Value.Say(role.GetName());
        // Roles are compared by enum value, so a permission with MinimumRole Director is listed
        // for Director and for any role of a higher value.
        var held = Rules.AlliancePermissions.Dictionary.Values.Where(permission => permission.MinimumRole <= role);
        PermissionTemplate.ShowEach(held, static (row, permission) => row.Name.Say(permission.PermissionKey));
    }

    public void IncrementRole(bool decrement)
    {
        // The neighbour is looked up in Roles, so a role that isn't in there, such as Member,
        // stays as it is. The tap sounds either way.
        if (Roles.Contains(_role)) ShowRole(Roles.GetNeighbour(_role, decrement));
        Play(UIAudioTypes.Tap);
    }

    public static UIAlliancesPermissions Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesPermissions(), "Alliance/PERMISSIONS_TEXT", "KeyVariant");
        sheet.RoleName = Stepper.Create(sheet, middleWidth: 300, keySize: 50).Stepping(sheet.IncrementRole);
        TextStyle.Large.Apply(sheet.RoleName.Value);

        // As high as all six, so that the arrows stay under the pointer.
        var rows = Part.Column(sheet, "permissions", 8).StretchingChildren().High(340);
        // The template stays hidden itself, and ShowEach fills one row from it for each
        // permission.
        sheet.PermissionTemplate = FactRow.Create(rows, "CheckBold", null).Hidden();
        sheet.PermissionTemplate.Sign.Color = Palette.Of(Tone.Green);
        return sheet;
    }

    protected override void OnEnabled() => ShowRole(AllianceRole.Manager);
}
