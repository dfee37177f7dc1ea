namespace World;

/// <summary>Cargo types that share a model on the lorry.</summary>
public sealed class CargoGroup
{
    public List<string> Transportables = [];
}
