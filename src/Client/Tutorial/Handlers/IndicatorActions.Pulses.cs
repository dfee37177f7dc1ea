/*
 * Highlights roads, icons and keys by glow or by pulsing size. Most actions find their element by
 * the target ID of the data and do nothing when it is absent. The private Pulse sets up the
 * effector on a scene object and registers its removal with the module, and several actions add an
 * earlier end, such as a click or the next stage. A change made to the element itself needs its
 * own way back, which the action registers beside the pulse.
 */
using Client.Sequences;
using Client.Tutorial.Pointers;
using Client.Tutorial.Targets;
using Client.Widgets;
using Engine.Scenes;
using IndicatorData = Client.Tutorial.Modules.Indicator.IndicatorData;

namespace Client.Tutorial.Handlers;

// Parts that draw the eye without a pointer.
public sealed partial class IndicatorActions
{
    private const float KeyPulseScale = 1.2f;

    [TActionCallBack]
    public void HighlightRoad(IndicatorData data)
    {
        if (Focus(data, "GloveRoadWorldObj")?.GetAsRoad is not { } road) return;

        road.EnableHighlight();
        // The undo is bound to this very road, so it works even if the target would resolve
        // differently by then.
        TutorialTrigger.AssignCallBackOnNextStageRemove(road.DisableHighlight);
    }

    [TActionCallBack]
    public void PulseUIElement(IndicatorData data)
    {
        if (TutorialTargets.FindByID(data.TargetID) is not { } icon) return;

        // The effector has to be there before the delayed ShowGlove can use it.
        icon.AddGloveEffector();
        WaitForRoutine(data.Delay, icon.ShowGlove);
    }

    [TActionCallBack]
    public void PulseCityOnFreePhase(IndicatorData data)
    {
        // The listener is attached before the pulse begins. An unknown target passes through both
        // calls without effect.
        TutorialTargets.FindByID(data.TargetID)?.AssignRemoveHighlightListener(ignoreNextStage: false);
        PulseUIElement(data);
    }

    [TActionCallBack]
    public void PulseRequestCompletedSectionBtn()
    {
        if (RequestCompletedSequence.Current?.ContinueButton.Object is { } key) Pulse(key, key);
    }

    [TActionCallBack]
    public void PulseSeaportRequest()
    {
        var element = TutorialTargets.Find("SeaportRequest").OrComplain("IndicatorAction - PulseSeaportRequest - Element is null");
        if (element?.GetAsShipTransportable is not { } icon) return;

        icon.IsHighlightTargetOverride = true;
        Pulse(icon.Object, icon.HighlightTarget).DestroyOnClick(Release);
        // The override can end by a click or with the module, whichever comes first. Release may
        // run twice, which only sets false again.
        TutorialTrigger.UndoWithModule(Release);

        void Release() => icon.IsHighlightTargetOverride = false;
    }

    [TActionCallBack]
    public void PulseUIRoadMenuAllBoosterCategory(IndicatorData data)
    {
        var element = TutorialTargets.FindByID(data.TargetID).OrComplain("IndicatorAction - GloveRoadAllBoost - Element is null");
        // With no element the right side is not evaluated either, so no pulse is started.
        element?.PulseEffector = Pulse(element.GetAsSceneObject, element.GetAsBooster.Toggle);
    }

    [TActionCallBack]
    public void PulseUIRoadMenuFirstItem(IndicatorData data)
    {
        if (TutorialTargets.FindByID(data.TargetID).OrComplain("IndicatorAction - GloveRoadItem - Element is null") is not { } element) return;

        // Its own movement would pull against the pulse.
        var animator = element.GetAsSceneObject.Get<EffectPlayer>();
        animator?.Enabled = false;
        // The click gives the item its own animation back. An item without an EffectPlayer passes
        // both steps unchanged.
        element.OnBtnClickCallback = () => animator?.Enabled = true;
        element.PulseEffector = Pulse(element.GetAsSceneObject, element.GetAsSceneObject);
    }

    [TActionCallBack]
    public void PulseUIVehicleSelectorBtn(IndicatorData data)
    {
        // Uses the scale of 1.2 in place of the default and ends with the next stage, so it need
        // not wait for the module's undo.
        if (GetVehicleSelectorButton(data) is { } key) Pulse(key, key, KeyPulseScale).SetDestroyOnNextStage();
    }

    private static PulseUpEffector Pulse(SceneObject target, SceneObject swelling, float scale = TutorialElementEntity.PulseScale)
    {
        // An object that already has an effector keeps it, so a second pulse on it takes over the
        // new scale and adds no second component.
        var pulse = target.GetOrAdd<PulseUpEffector>().SetScaleTo(scale);
        // The pulse does not remove itself when it ends, which is why its removal is registered
        // with the module below.
        pulse.SetActivePulseUp(true, swelling, destroyOnEnd: false);
        TutorialTrigger.UndoWithModule(pulse.OnDestroyComponent);
        return pulse;
    }
}
