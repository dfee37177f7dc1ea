namespace Client.Tutorial.Authoring;

/// <summary>Others may belong to it.</summary>
public interface IParentEntity;
