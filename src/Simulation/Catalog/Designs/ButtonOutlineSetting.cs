/*
 * Three independent switches for a button's outline, one per state, off unless the data turns them
 * on.
 */
namespace Simulation.Catalog.Designs;

public class ButtonOutlineSetting
{
    public bool OnIdle;
    public bool OnHover;
    public bool OnPress;
}
