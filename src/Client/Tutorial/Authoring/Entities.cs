/*
 * Names the list of containers in which Module.ReadBootstrap returns a world's things.
 */
namespace Client.Tutorial.Authoring;

public sealed class Entities : List<EntityContainer>;
