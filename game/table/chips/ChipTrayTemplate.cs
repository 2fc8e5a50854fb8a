using System.Numerics;
using Blackjack.Look;
using Engine;
using Kestrune.Ads;

namespace Blackjack;

/// <summary>
/// Builds the tray of chips to choose from. Its canvas stands in the room before a camera of its own, so that real chips can
/// lie in it.
/// </summary>
public static class ChipTrayTemplate
{
    /// <summary>Above the controls of the table, below every screen that opens over them.</summary>
    const int CanvasOrder = 150;

    /// <summary>The camera looks down on the chips as a player does; through such a long lens all of them look the same.</summary>
    const float LookDown = 54;

    const float FieldOfView = 8;

    const float ArrowSize = 24;

    /// <summary>The arrow above half a chip would stick out beyond the tray's round corner.</summary>
    internal const float Rounding = 12;

    public static SceneObject Build(Style style, ChipSet chipSet, TableLight light, CameraStand? tableCamera)
    {
        var camera = new Camera { OnDemand = true, FieldOfView = FieldOfView, Layers = { RenderLayer.Named(ChipElement.ChipLayer) } };
        var eye = new SceneObject("ChipCamera", camera, new RoomLight(light.Even.Values));
        eye.Transform.LocalRotation = Turn.Degrees(-LookDown, 0, 0);

        var content = Flat.New("Chips", new HorizontalLayout { Alignment = Flat.Left }).At(Flat.Left, 0, 0, 0, ChipElement.ChipSize);
        var row = new PageView(content);
        var list = Flat.New("ChipList", row, new Picture(Color.Clear)).With(content);
        var tap = GameSounds.Player("chip-tap");
        var chips = new ChipsController([chipSet], MakeElement(style), content.Place(), row, tap);
        var ends = new ControlSkin(style.Looks.RowEnds) { Touchable = false };

        var panel = Flat.New("ChipPanel", new ControlSkin(style.Looks.Panel, new() { OnTable = true }));
        panel.With(
            Flat.New("ChipsInView", new CameraPicture(camera)).Filling(3, 3, 3, 3),
            Flat.New("ChipsToTouch", new Mask()).Filling(left: Rounding, right: Rounding).With(list),
            Flat.New("ChipRowEnds", ends, new ChipRowEnds(chips, ends)).Filling());
        var canvas = GameCanvas.New("ChipTray",
            new Canvas { Camera = camera, Order = CanvasOrder }, new TouchReceiver(), tap, chips,
            new ChipTrayPlace(panel.Place(), list.Place(), chips, tableCamera))
            .With(Flat.New("TrayRoom", new BannerRoom(BannerPosition.Bottom)).Filling().With(panel));
        var tray = new SceneObject("ChipTrayCorner");
        tray.Transform.LocalPosition = new(0, 5, 0);
        tray.Add(eye);
        tray.Add(canvas);
        return tray;
    }

    static SceneObject MakeElement(Style style)
    {
        var skin = new ControlSkin(style.Looks.Icon, new() { Icon = "down" }) { Touchable = false };
        var arrow = Flat.New("Arrow", skin, new Animator(ChipArrowMotion.Machine)).At(Flat.Top, 0, 0, ArrowSize, ArrowSize);
        arrow.Active = false;
        var container = Flat.New("ChipContainer").At(Flat.Middle, 0, 0, 0, 0);
        container.Transform.LocalRotation = Turn.Degrees(LookDown, 0, 0);
        var button = new ChipButton(container.Transform);
        var pass = GameSounds.Player("chip-pass");
        var chip = Flat.New("Chip", new Picture(Color.Clear), button, pass, new ChipElement(button, container.Transform, arrow, pass));
        return style.Kit.Animate(chip).At(Flat.Left, 0, 0, ChipElement.ChipSize, ChipElement.ChipSize).With(container, arrow);
    }
}
