/*
 * Builds the text dialog's node tree in code and hands its parts to the two components that run
 * it. Create makes a canvas under the given root, lays the cover in first and the dialog after it,
 * and binds buttons, field and texts to a JPopInputItem, which a new JPopInput then drives.
 */
namespace ROzuredura;

public sealed partial class JPopInput
{
    internal static JPopInput Create(Node p_Root)
    {
        Node canvas = JPop.Add_Canvas(p_Root, nameof(JPopInput), JCamera.JUICameraType.UIPopup, 4, out Canvas component);
        canvas.Add(Kit.Cover(out Node cover));
        Node confirmNode = Kit.Button("Confirm", RectShape.Of(300, 88), out Button confirm, out Text confirmText, isConfirm: true);
        Node closeNode = Kit.CloseButton(out Button close);
        Node field = Kit.InputField("Field", RectShape.Of(528, 78), out InputField inputField, out Text hint);
        // The item's required members mean buttons and field must be built first. Its messageText
        // and titleText are filled only while the dialog below is put together.
        var item = new JPopInputItem
        {
            animator = Kit.PopMotion(), confirmButton = confirm, confirmButtonText = confirmText, closeButton = close,
            inputField = inputField, inputFieldIndicateText = hint,
        };
        canvas.Add(new Node("Dialog", RectShape.At(0.5f, 0.62f, 0, 0, 628, 420))
        {
            new Image { spriteName = "Panel_Cream" }, new UiGroup(), item, item.animator,
            new VerticalList { padding = new(50, 78, 50, 42), spacing = 26, fitsContent = true },
            new Node("Message", RectShape.Of(528, 60)) { (item.messageText = new Text { style = Kit.BodyStyle, fitsHeight = true }) },
            field, confirmNode,
            Kit.Header(out item.titleText), closeNode,
        });
        var input = new JPopInput { jPopInputCanvas = component, jPopInputItem = item, backgroundCover = cover };
        canvas.Add(input);
        return input;
    }
}
