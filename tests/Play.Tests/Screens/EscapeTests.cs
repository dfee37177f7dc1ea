using Client.Interface.Navigation;
using Client.Options;
using Engine.Interface;
using Engine.Pointing;

namespace Play.Tests.Screens;

public sealed class EscapeTests : PlayedTest
{
    [Test]
    public void AFieldThatWasClickedTooEarlyDoesNotSwallowEscape()
    {
        var pilot = Start(company: 5);
        var dialog = UIDeleteDialog.Instance;
        dialog.Show();
        pilot.PlayUntil(() => dialog.IsVisible);
        Selection.Set(dialog.messageField.Object);
        pilot.Play(1);
        Assert.That((Selection.Current, TextField.Edited), Is.EqualTo((dialog.messageField.Object, (TextField?)null)));

        pilot.Press("Escape");

        Assert.That(BackButtonManager.Instance.Top, Is.Null);
    }
}
