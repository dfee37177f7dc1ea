/*
 * Gives a logo element incomplete company data and checks that a missing part is drawn from the
 * default logo while the parts present are kept. It then sets a new illustration and expects both
 * the image and the company's own data to change.
 */
using Client.Tests.Country;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Players;

namespace Client.Tests.Widgets;

public class CompanyLogoTests
{
    [Test]
    public void ALogoDrawsWhatItLacksAsTheDefaultAndTakesNewParts()
    {
        using var quillow = new Quillow();
        var catalog = Parameters.Current.CompanyLogo;
        var logo = UICompanyLogoElement.Create(new SceneObject("canvas"));
        var company = new CompanyLogoData { Background = catalog.Backgrounds[2], ForegroundColor = catalog.ForegroundColors[1] };

        logo.SetLogoData(company);
        Assert.That(logo.BackgroundImage.Sprite, Is.EqualTo(catalog.Backgrounds[2].ObjectParam!.Sprite));
        Assert.That(logo.IllustrationImage.Sprite, Is.EqualTo(CompanyLogoData.Default.Illustration!.ObjectParam!.Sprite));
        Assert.That(logo.IllustrationImage.Color, Is.EqualTo(catalog.ForegroundColors[1].Color));

        logo.SetIllustrationSprite(catalog.Illustrations[3]);
        Assert.That((company.Illustration, logo.IllustrationImage.Sprite),
            Is.EqualTo((catalog.Illustrations[3], catalog.Illustrations[3].ObjectParam!.Sprite)));
        // The setter writes into the logo data, so a logo that had borrowed the shared default
        // object would alter it here.
        Assert.That(CompanyLogoData.Default.Illustration, Is.Not.EqualTo(catalog.Illustrations[3]));
    }
}
