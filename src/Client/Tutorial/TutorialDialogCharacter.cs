using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;

namespace Client.Tutorial;

/// <summary>The picture of somebody who speaks. It fills what it is put into.</summary>
public sealed class TutorialDialogCharacter : Component
{
    /// <summary>In the order of the poses.</summary>
    public List<Sprite> PoseSprites = [];
    public Image CharacterImage = null!;

    /// <summary>The copy that is made of it next has the pose.</summary>
    public static SceneObject? GetTemplate(Character character, CharacterPose pose)
    {
        var template = ObjectParams.Current.CharacterTemplates.Find(entry => entry.Type == $"{character}")?.Template?.Load();
        if (template is null) Logger.LogError($"The template of the character {character} was not found");
        template?.Get<TutorialDialogCharacter>()?.SetPose(pose);
        return template;
    }

    /// <summary>For somebody who will speak soon.</summary>
    public static void Prepare(Character character) => GetTemplate(character, default)?.Get<TutorialDialogCharacter>()?.PreparePoses();

    public void SetPose(CharacterPose pose) => CharacterImage.Sprite = PoseSprites[(int)pose];

    /// <summary>Has all of them made in the background: somebody who speaks on in another pose must not vanish meanwhile.</summary>
    public void PreparePoses() => PoseSprites.ForEach(static pose => UiBackend.Pictures.TryGet(pose, 1, 1, 1, out _));

    [Template("view/CharacterIrwin")] private static SceneObject CreateIrwin() => Create(Character.Irwin);
    [Template("view/CharacterAmy")] private static SceneObject CreateAmy() => Create(Character.Amy);
    [Template("view/CharacterAllison")] private static SceneObject CreateAllison() => Create(Character.Allison);
    [Template("view/CharacterCaptain")] private static SceneObject CreateCaptain() => Create(Character.Captain);

    private static SceneObject Create(Character character)
    {
        var figure = new SceneObject($"{character}").Add<UiRect>().Filling().Object;
        List<Sprite> poses = [.. Enum.GetValues<CharacterPose>().Select(pose => new Sprite($"thing/{character}-{pose}".ToLowerInvariant()))];
        figure.Add(new TutorialDialogCharacter { PoseSprites = poses, CharacterImage = Part.Picture(figure, poses[0].Name).Filling() });
        return figure;
    }
}
