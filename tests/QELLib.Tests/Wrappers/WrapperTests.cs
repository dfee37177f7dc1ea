/*
 * Checks that a wrapper passes calls on to its component and is equal to whatever stands for the
 * same one.
 */
using Engine.Cameras;
using Engine.Running;
using Engine.Scenes;
using QELLib.Wrappers;

namespace QELLib.Tests.Wrappers;

public class WrapperTests
{
    [Test]
    public void AWrapperStandsForItsComponent()
    {
        using var host = new TestHost();
        var collider = new SceneObject("box").Add<BoxCollider>();
        FCollider wrapper = collider;

        ((IEnableable)wrapper).SetEnabled(false);

        // The right-hand wrapper is a second one, so equality has to look at the component inside.
        Assert.That((collider.Enabled, wrapper.IsEnabled(), wrapper == collider, wrapper.Equals((FCollider)collider)), Is.EqualTo((false, false, true, true)));
        collider.Destroy();
        Assert.That(wrapper == (Collider?)null, "a destroyed component is none");
    }
}
