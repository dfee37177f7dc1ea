using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>The back of a vehicle's card: four figures with bars, and what it carries. It's a column, 154 high and at least 160 wide.</summary>
public sealed class VehicleBack : Component
{
    public FigureBar Load = null!;
    public FigureBar Tank = null!;
    public FigureBar Speed = null!;
    public FigureBar Loading = null!;
    public PictureRow Cargo = null!;

    /// <summary>In place of the pictures, for a vehicle that carries everything.</summary>
    public Label AnyCargo = null!;

    public static VehicleBack Create(Spot parent)
    {
        var column = Part.Column(parent, "back", 3, Alignment.MiddleCenter).Stock().StretchingChildren();
        var back = new VehicleBack
        {
            Load = FigureBar.Create(column, "Weight", Tone.Orange),
            Tank = FigureBar.Create(column, "GasStation", Tone.Red),
            Speed = FigureBar.Create(column, "Speedometer", Tone.Blue),
            Loading = FigureBar.Create(column, "TimerSand", Tone.Purple),
            Cargo = PictureRow.Create(column, 34).High(38),
        };
        Part.Ground(back.Cargo, "plate/field");
        back.AnyCargo = TextStyle.Caption.Write(back.Cargo, alignment: Alignment.MiddleCenter).Filling(6, 6).Free();
        return column.Object.Add(back);
    }
}
