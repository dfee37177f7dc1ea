namespace Engine.Interface;

/// <summary>A component that knows how large its object should be: a text, a group, or numbers set by hand.</summary>
public interface IWishesSize
{
    SizeWish GetWish(Axis axis);
}
