/*
 * Ties a thing to its parent by ID, which Module compares.
 */
namespace Client.Tutorial.Authoring;

public interface IChildEntity
{
    string GetParentID();
}
