using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Configuration;

namespace Client.Garage;

/// <summary>The cargo that a vehicle or a ship can carry, as a row of small pictures. Without any it says "Everything".</summary>
public sealed class VehicleCardCargo : Component
{
    public PictureRow Pictures = null!;
    public Label Everything = null!, Rest = null!;

    /// <summary>Adds the pictures to a row, where they take the room that is left.</summary>
    public static VehicleCardCargo Create(Spot parent, float size)
    {
        var box = Part.Box(parent, "cargo").High(size).Wide(0).Stretching();
        return box.Object.Add(new VehicleCardCargo
        {
            Pictures = PictureRow.Create(box, size, Alignment.MiddleLeft).Filling(),
            Everything = TextStyle.Caption.Write(box, "Routes/CARRIES_ALL").Filling(),
            Rest = TextStyle.Value.Write(box, alignment: Alignment.MiddleRight).Along(Edge.Right, 0, 48).Hidden(),
        });
    }

    /// <summary>How many more there are than the row shows.</summary>
    public void ShowRest(int count)
    {
        Rest.Text = $"+{count}";
        Rest.SetActive(count > 0);
    }

    public void SetCargoObjects(Parameters.VehicleInfo vehicle) => SetCargoObjects(VehicleFigures.GetCargoIcons(vehicle));

    public void SetCargoObjects(IReadOnlyCollection<Sprite?> sprites)
    {
        Pictures.Show(sprites);
        Everything.SetActive(sprites.Count == 0);
    }
}
