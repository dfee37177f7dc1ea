namespace Engine.Interface;

/// <summary>Refuses some or all hits on the graphics of its object and of those below.</summary>
public interface IHitFilter
{
    bool AcceptsHit(Vector2 pixel);
}
