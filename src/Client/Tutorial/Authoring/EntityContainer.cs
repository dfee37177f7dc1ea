/*
 * Holds one entity or null, which Module's queries pass over.
 */
namespace Client.Tutorial.Authoring;

public sealed class EntityContainer
{
    public Entity? Entity;
}
